using Client.Activities.Activities2D;

namespace Client.Activities.LiveVideo;

/// <summary>The 2D scene behind a video from the web.</summary>
public sealed class LiveVideoScene : ActivityScene2D
{
    public override string SceneName => "LiveVideo";
}
