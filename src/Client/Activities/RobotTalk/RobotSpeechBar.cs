using Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The picture of a sound wave on the robot's screen, which scrolls while it is running. Robot talk keeps it hidden.</summary>
public sealed class RobotSpeechBar : ActivityBeat
{
    /// <summary>In texture lengths per tenth of a second.</summary>
    private const float ScrollSpeed = -0.02f;

    private readonly UiImage _animatedSpeechImage;
    private readonly ScrollingUVsService _scrollingUVsService;
    private Sprite? _wave;

    public RobotSpeechBar(ActivityMainLoop activity, RobotWorldCanvasLayout robotCanvasLayout) : base(activity)
    {
        _animatedSpeechImage = robotCanvasLayout.SpeechFrontImage;
        Asset.LoadAsync<Sprite>(Assets.Activities.RobotTalk.UI.RobotSoundwave, activity, wave => _wave = wave);
        SetSpeechBar(SpeechBarState.Inactive);

        // The template gives the image no material, and the standard one ignores the scroll offset.
        _animatedSpeechImage.Material ??= new Material(ShaderManager.Get(Assets.Shaders.ScrollingUVs));
        _scrollingUVsService = SetDependant(new ScrollingUVsService(_animatedSpeechImage.Material, ScrollSpeed, horizontal: true, vertical: false));
        _scrollingUVsService.Suspend();
    }

    public enum SpeechBarState
    {
        Inactive = 0,
        Ready = 1,
        Running = 2,
    }

    public SpeechBarState CurrentSpeechBarState { get; private set; }

    public void SetSpeechBar(SpeechBarState state)
    {
        _animatedSpeechImage.SceneObject.Active = state != SpeechBarState.Inactive;
        if (state == CurrentSpeechBarState)
            return;

        CurrentSpeechBarState = state;
        if (state != SpeechBarState.Inactive)
            _animatedSpeechImage.Sprite = _wave;

        // Suspending also resets the scroll offsets.
        _scrollingUVsService.Suspend();
        if (state == SpeechBarState.Running)
            _scrollingUVsService.Resume();
    }
}
