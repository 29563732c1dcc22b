namespace Client.Activities.Activities2D.Jigsaw;

public sealed class JigsawActivityScene : ActivityScene2D
{
    public override string SceneName => "JigsawActivityScene";
}
