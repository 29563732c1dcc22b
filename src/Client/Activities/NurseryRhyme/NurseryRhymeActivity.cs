using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>Three children sing and dance a rhyme, and its words light up. It ends with the song.</summary>
public sealed class NurseryRhymeActivity(NurseryRhymeActivityData data, ActivitySequence sequence)
    : ActivityMainLoop2D<NurseryRhymeScene, NurseryRhymeActivityData>(data, sequence)
{
    private NurseryRhymeSO _catalogue = null!;
    private RhymeSelectionUI? _selection;
    private KaraokeSubtitleUI _subtitles = null!;
    private bool _playerWasActive;

    /// <summary>Null until one has been chosen.</summary>
    public RhymePhysical? Rhyme { get; private set; }

    public override object BackgroundMusicFMODKey => FMOD.Banks.Master_Bank.sfx.Utility.bgmMute;

    public override bool CullWorldSfx => false;

    public override IEnumerator Cleanup()
    {
        if (_playerWasActive)
            GameWorldRuntime.Player?.SetActive(true);
        return base.Cleanup();
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return Asset.LoadAsync<NurseryRhymeSO>(Client.Assets.Activities.NurseryRhyme.NurseryRhymeSO, this, catalogue => _catalogue = catalogue);
        yield return base.LoadAllContent();
        if (Rhyme != null)
            yield return RaiseCurtain(Rhyme);
    }

    protected override void CreatePhysicals()
    {
        if (!CreateRhymeAndSubtitle(ActivityData.NurseryRhymeID ?? ""))
            _selection = new RhymeSelectionUI(this, _catalogue.IncludedRhymeNames);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _playerWasActive = GameWorldRuntime.Player is { IsActive: true };
        GameWorldRuntime.Player?.SetActive(false);
        if (_selection != null)
        {
            _selection.Selected += name => CreateRhymeAndSubtitle(name);
            yield return _selection.Ask();
            yield return _subtitles.Load();
            yield return RaiseCurtain(Rhyme!);
        }

        _subtitles.Instantiate();
        _subtitles.Subscribe(Rhyme!.Timeline);
        yield return new TimelineShow(this, Rhyme.Timeline);
    }

    private bool CreateRhymeAndSubtitle(string name)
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

    /// <summary>Nobody is seen before they are dressed and stand as the song begins.</summary>
    private IEnumerator RaiseCurtain(RhymePhysical rhyme)
    {
        yield return rhyme.SetActorOutfits();
        rhyme.SetActive(true);
        rhyme.SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        var eye = ActivityScene.SceneLayout.MainCameraTransform;
        if (rhyme.FindCamera() is { } own)
            LookAs(own, eye.Get<Camera>()!);
        else if (rhyme.CameraContainerTransform is { } container)
            eye.ResetLocalTransform(container);
    }

    // The scene's camera does the drawing, since it follows the window and the bar of a lesson.
    private static void LookAs(Camera own, Camera eye)
    {
        own.Enabled = false;
        eye.Transform.ResetLocalTransform(own.Transform);
        eye.Orthographic = own.Orthographic;
        eye.Size = own.Size;
        eye.FieldOfView = own.FieldOfView;
        eye.Background = own.Background;
    }
}
