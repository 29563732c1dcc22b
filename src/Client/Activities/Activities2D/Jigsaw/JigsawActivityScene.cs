namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>The scene of the jigsaw puzzle: a table with a sheet of paper, on which the picture is faintly visible. Not used at present.</summary>
public sealed class JigsawActivityScene : ActivityScene2D
{
    public override string SceneName => "JigsawActivityScene";
}
