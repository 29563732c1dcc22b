using Client.Layouts.Activities.LiveVideo.UIs.LiveVideoUI;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.LiveVideo;

/// <summary>The screen of a film: dots until it has come, and gone when it is over.</summary>
public sealed class LiveVideoUI(Scope scope) : Physical(scope)
{
    private LiveVideoUILayout? _layout;
    private string _url = "";

    public override object PrefabKey => Assets.Activities.LiveVideo.UIs.LiveVideoUI;

    public override bool CanvasObject => true;

    public void SetUrl(string url) => _url = url;

    public override void Suspend()
    {
        base.Suspend();
        _layout?.ScreenVideoPlayer.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        if (_layout?.ScreenVideoPlayer is { Texture: not null } player)
            player.Play();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LiveVideoUILayout(SceneObject);
        var dots = _layout.LoadingEllipsis;
        dots.Text = ".";
        PlayVideo(_layout, NewSchedule(1000, () => dots.Text = dots.Text.Length > 2 ? "." : dots.Text + "."));
    }

    private void PlayVideo(LiveVideoUILayout layout, Transient dots)
    {
        var player = layout.ScreenVideoPlayer;
        player.Address = _url;
        player.EndReached += Delete;
        player.Prepared += () =>
        {
            dots.Delete();
            layout.LoadingParent.Active = false;
            layout.ScreenRawImage.Texture = player.Texture;
            layout.ScreenRawImage.Color = Color.White;
            if (Running)
                player.Play();
        };
        player.Prepare();
    }
}
