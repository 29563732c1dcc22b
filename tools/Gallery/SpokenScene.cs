using System.Collections;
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

/// <summary>A scene with screens and texts of the program, in English unless "-language NUMBER" says otherwise: 9 is Thai.</summary>
public abstract class SpokenScene : ProgramScene
{
    public override float ShotAfter => 5;

    protected sealed override void Fill()
    {
        DeviceInfo.Initialize();
        var manifest = WrenfoldApp.BuildManifest = BaseGame.LoadBuildManifest();
        WrenfoldApp.Platform = PlatformConfigurationFactory.Create(manifest.Platform);
        WrenfoldApp.Product = ProductConfigurationFactory.Create(manifest);
        WrenfoldApp.Configuration = BuildConfigurationFactory.Create(manifest.Configuration);
        WrenfoldApp.Platform.Factory.GetCommandLineArgProcessor().Process(out var language);
        Scope.SetMainEngineSceneName(Scenes.Active.Name);
        GlobalScope.Initialise();
        LocalisationManager.DetermineLanguage(language == -1 ? (int)Language.English : language);
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        AssetMappings.Initialize();
        _ = new Coroutine(Speak);
    }

    /// <summary>A routine that shows the screens; the texts are there.</summary>
    protected abstract IEnumerator Show();

    /// <summary>A small canvas within the large one, for a screen that would fill it.</summary>
    /// <param name="column">From the left.</param>
    /// <param name="row">From the top.</param>
    /// <param name="count">So many beside each other, and below.</param>
    private protected Transform Cell(int column, int row, int count)
    {
        var size = Tech.Engine.GameCanvas.ReferenceResolution;
        var x = (column - (count - 1) / 2f) * size.X / count;
        var y = ((count - 1) / 2f - row) * size.Y / count;
        var cell = Stage.Add<UiMask>($"Cell {column} {row}", x, y, size.X, size.Y);
        cell.SceneObject.Add<UiImage>().Sprite = ContentPack.Load<Sprite>("Looks/Sky");
        cell.Transform.LocalScale = new System.Numerics.Vector3(0.98f / count);
        return cell.Transform;
    }

    private IEnumerator Speak()
    {
        yield return LocalisationManager.EngineLoad();
        yield return Show();
    }
}
