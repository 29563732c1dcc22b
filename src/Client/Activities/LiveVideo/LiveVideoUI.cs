using Client.Layouts.Activities.LiveVideo.UIs.LiveVideoUI;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.LiveVideo;

/// <summary>Plays a video from the web, and deletes itself when the video has ended.</summary>
public sealed class LiveVideoUI(Scope scope) : Physical(scope)
{
    private const int MillisecondsPerDot = 1000;
    private const int MaxDots = 3;

    private LiveVideoUILayout _layout = null!;
    private Transient? _dots;
    private string _url = "";

    public override object PrefabKey => Assets.Activities.LiveVideo.UIs.LiveVideoUI;

    public override bool CanvasObject => true;

    public void SetUrl(string address) => _url = address;

    public override void Suspend()
    {
        base.Suspend();
        if (IsInstatiated && _layout.ScreenVideoPlayer.IsPlaying)
            _layout.ScreenVideoPlayer.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        if (IsInstatiated && !_layout.ScreenVideoPlayer.IsPlaying)
            _layout.ScreenVideoPlayer.Play();
    }

    /// <summary>Opens the video, and plays it as soon as its first frame has arrived.</summary>
    public void PlayVideo()
    {
        var player = _layout.ScreenVideoPlayer;
        player.Address = _url;
        player.Material ??= new Material(Shader.Find("DefaultUI")!);
        player.Property = "_MainTex";
        player.Prepared += ShowVideo;
        player.Failed += ShowFailure;
        player.Prepare();
    }

    /// <summary>Shows one more dot, and after three begins again with one.</summary>
    public void TickEllipsis()
    {
        var dots = _layout.LoadingEllipsis;
        dots.Text = dots.Text.Length < MaxDots ? dots.Text + "." : ".";
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LiveVideoUILayout(SceneObject);
        _layout.LoadingEllipsis.Text = ".";
        _dots = NewSchedule(MillisecondsPerDot, TickEllipsis);
        PlayVideo();
    }

    private void ShowVideo()
    {
        _dots?.Delete();
        _layout.LoadingParent.Active = false;
        var player = _layout.ScreenVideoPlayer;
        var screen = _layout.ScreenRawImage;
        screen.Texture = player.Texture;
        screen.Color = Color.White;
        screen.SceneObject.Get<UiAspectFitter>()!.Ratio = (float)player.Texture!.Width / player.Texture.Height;
        player.EndReached += Delete;
        // While the activity is suspended, resuming it starts the video.
        if (Running)
            player.Play();
    }

    /// <summary>Shows a message until the user leaves the activity. If the activity ended by itself, the lesson would go on at once.</summary>
    private void ShowFailure()
    {
        _dots?.Delete();
        _layout.ScreenRawImage.Color = Color.Clear;
        _layout.LoadingParent.Active = true;
        _layout.LoadingEllipsis.Text = Strings.Activity.LiveVideo.Failed;
    }
}
