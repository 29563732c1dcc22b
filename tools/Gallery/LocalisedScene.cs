using System.Collections;
using System.Numerics;
using Client;
using Client.Account;
using Client.EntrySequence.Build;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;

namespace Gallery;

/// <summary>A scene with screens and localised texts of the program.</summary>
/// <remarks>The texts are in English, unless "-language NUMBER" on the command line chooses another language, such as 9 for Thai.</remarks>
public abstract class LocalisedScene : ProgramScene
{
    public override float ShotAfter => 5;

    protected sealed override void Fill()
    {
        DeviceInfo.Initialize();
        var manifest = BaseGame.LoadBuildManifest();
        WrenfoldApp.BuildManifest = manifest;
        WrenfoldApp.Platform = PlatformConfigurationFactory.Create(manifest.Platform);
        WrenfoldApp.Product = ProductConfigurationFactory.Create(manifest);
        WrenfoldApp.Configuration = BuildConfigurationFactory.Create(manifest.Configuration);
        WrenfoldApp.Platform.Factory.GetCommandLineArgProcessor().Process(out var language);
        Scope.SetMainEngineSceneName(Scenes.Active.Name);
        GlobalScope.Initialise();
        LocalisationManager.DetermineLanguage(language == LocalisationManager.NoChoice ? (int)Language.English : language);
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        AssetMappings.Initialize();
        _ = new Coroutine(LoadTextsAndShow);
    }

    /// <summary>Shows the screens, after the texts have been loaded.</summary>
    protected abstract IEnumerator Show();

    /// <summary>Adds a part of the canvas that shows a whole screen at a smaller scale.</summary>
    /// <param name="column">The column from the left, beginning with 0.</param>
    /// <param name="row">The row from the top, beginning with 0.</param>
    /// <param name="count">The number of columns, and of rows.</param>
    private protected Transform Cell(int column, int row, int count)
    {
        var size = Tech.Engine.GameCanvas.ReferenceResolution;
        var x = (column - (count - 1) / 2f) * size.X / count;
        var y = ((count - 1) / 2f - row) * size.Y / count;
        var cell = Stage.Add<UiMask>($"Cell {column} {row}", x, y, size.X, size.Y);
        cell.SceneObject.Add<UiImage>().Sprite = ContentPack.Load<Sprite>("Looks/Sky");
        cell.Transform.LocalScale = new Vector3(0.98f / count);
        return cell.Transform;
    }

    private IEnumerator LoadTextsAndShow()
    {
        yield return LocalisationManager.EngineLoad();
        yield return Show();
    }
}
