namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>A table with a sheet of paper, on which the picture shows faintly.</summary>
public sealed class JigsawActivityScene : ActivityScene2D
{
    public override string SceneName => "JigsawActivityScene";
}
