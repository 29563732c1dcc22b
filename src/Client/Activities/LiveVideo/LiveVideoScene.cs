using Client.Activities.Activities2D;

namespace Client.Activities.LiveVideo;

public sealed class LiveVideoScene : ActivityScene2D
{
    public override string SceneName => "LiveVideo";
}
