using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>A nursery rhyme that three children sing and dance, with karaoke subtitles. The activity ends with the song.</summary>
public sealed class NurseryRhymeActivity(NurseryRhymeActivityData data, ActivitySequence sequence)
    : ActivityMainLoop2D<NurseryRhymeScene, NurseryRhymeActivityData>(data, sequence)
{
    private NurseryRhymeSO _catalogue = null!;
    private RhymeSelectionUI? _selection;
    private KaraokeSubtitleUI _subtitles = null!;
    private bool _playerWasActive;

    /// <summary>The stage of the rhyme; null until a rhyme has been chosen.</summary>
    public RhymePhysical? Rhyme { get; private set; }

    public override object BackgroundMusicFMODKey => FMOD.Banks.Master_Bank.sfx.Utility.bgmMute;

    public override bool CullWorldSfx => false;

    private Transform SceneCamera => ActivityScene.Layout.MainCameraTransform;

    /// <summary>Creates a rhyme's stage and its subtitles. Returns false if the catalogue does not list it.</summary>
    public bool CreateRhymeAndSubtitle(string name)
    {
        var index = _catalogue.IncludedRhymeNames.IndexOf(name);
        if (index < 0)
            return false;
        var stage = _catalogue.IncludedRhymePhysicals[index].Instantiate();
        stage.Transform.SetParent(GetParentSceneObject().Transform);
        stage.Active = false;
        Rhyme = new RhymePhysical(stage, this);
        _subtitles = new KaraokeSubtitleUI(this, stage.Get<TextAssetAttacher>()!.TextAssets[0].Text, AssArgType.Content);
        return true;
    }

    /// <summary>Gives the scene's camera the view of the rhyme's own camera. Returns false if the rhyme has none, like all rhymes at present.</summary>
    /// <remarks>The scene's camera renders, because it adapts to the window and to the lesson bar.</remarks>
    public bool TryPromoteCameraFromRhymePhysical()
    {
        if (Rhyme?.FindCamera() is not { } own)
            return false;
        var camera = SceneCamera.Get<Camera>()!;
        own.Enabled = false;
        SceneCamera.ResetLocalTransform(own.Transform);
        camera.Orthographic = own.Orthographic;
        camera.Size = own.Size;
        camera.FieldOfView = own.FieldOfView;
        camera.Background = own.Background;
        return true;
    }

    /// <summary>Moves the scene's camera to the position that the rhyme specifies. Returns false if it specifies none, like all rhymes at present.</summary>
    public bool TryParentSceneCameraToRhymePhysicalCameraContainer()
    {
        if (Rhyme?.CameraContainerTransform is not { } container)
            return false;
        SceneCamera.ResetLocalTransform(container);
        return true;
    }

    public override IEnumerator Cleanup()
    {
        if (_playerWasActive)
            GameWorldRuntime.PlayerOrNull?.SetActive(true);
        return base.Cleanup();
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return Asset.LoadAsync<NurseryRhymeSO>(Client.Assets.Activities.NurseryRhyme.NurseryRhymeSO, this, catalogue => _catalogue = catalogue);
        yield return base.LoadAllContent();
        if (Rhyme != null)
            yield return ShowStage(Rhyme);
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        if (!CreateRhymeAndSubtitle(ActivityData.NurseryRhymeID ?? ""))
            _selection = new RhymeSelectionUI(this, _catalogue.IncludedRhymeNames);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _playerWasActive = GameWorldRuntime.PlayerOrNull is { IsActive: true };
        GameWorldRuntime.PlayerOrNull?.SetActive(false);
        if (_selection != null)
        {
            _selection.Selected += name => CreateRhymeAndSubtitle(name);
            yield return _selection.Ask();
            yield return _subtitles.Load();
            yield return ShowStage(Rhyme!);
        }

        _subtitles.Instantiate();
        _subtitles.Subscribe(Rhyme!.Timeline);
        _ = new TimelineShow(Rhyme, Rhyme.Timeline);
        while (!Rhyme.IsComplete())
            yield return null;
    }

    private IEnumerator ShowStage(RhymePhysical rhyme)
    {
        rhyme.SetActive(true);
        rhyme.SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        if (!TryPromoteCameraFromRhymePhysical())
            TryParentSceneCameraToRhymePhysicalCameraContainer();
        yield return rhyme.SetActorOutfits();
    }
}
