using Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.RobotTalk;

/// <summary>The picture of a sound wave on the robot's screen, which scrolls while it is running. Robot talk keeps it hidden.</summary>
public sealed class RobotSpeechBar : ActivityBeat
{
    private const float ScrollSpeed = -0.02f;

    private readonly UiImage _animatedSpeechImage;
    private readonly ScrollingUVsService _scrollingUVsService;
    private Sprite? _speechReadySprite;
    private Sprite? _speechActiveSprite;

    public RobotSpeechBar(ActivityMainLoop activity, RobotWorldCanvasLayout robotCanvasLayout) : base(activity)
    {
        _animatedSpeechImage = robotCanvasLayout.SpeechFrontImage;
        Asset.LoadAsync<Sprite>(Assets.Activities.RobotTalk.UI.RobotSoundwave, activity, wave =>
        {
            _speechReadySprite = wave;
            _speechActiveSprite = wave;
        });
        SetSpeechBar(SpeechBarState.Inactive);

        // Without a material of its own, the image would scroll every other image along with it.
        _animatedSpeechImage.Material ??= new Material(Shader.Find("DefaultUI")!);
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
            _animatedSpeechImage.Sprite = state == SpeechBarState.Running ? _speechActiveSprite : _speechReadySprite;

        // Suspending also resets the scroll offsets.
        _scrollingUVsService.Suspend();
        if (state == SpeechBarState.Running)
            _scrollingUVsService.Resume();
    }
}
