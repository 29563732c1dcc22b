using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The controls that are shown on top of a classroom's activities.</summary>
public sealed class CommonUIClassroom : CommonUI
{
    private CommonUIClassroom(Scope scope) : base(scope)
    {
    }

    public static void Initialize(Scope scope) => Install(new CommonUIClassroom(scope));

    protected override void SetUpControls()
    {
        // A class has neither coins nor a map, so none of the main controls would work.
        foreach (var part in Layout.MainDisplaySceneObject.Transform.Children)
            part.SceneObject.Active = false;
        foreach (var part in Layout.MainBottomDisplaySceneObject.Transform.Children)
            part.SceneObject.Active = false;
    }
}
