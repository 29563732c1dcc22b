using Client.Activities.Common.UITutorial;
using Client.Screens.Common;
using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>Base of the tutorials in areas. Its hand is hidden while the player is asked something, such as whether to play a game.</summary>
public abstract class AreaTutorial(Scope scope) : UITutorialSpots(scope)
{
    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewService().Tick += () => Hand.SceneObject.Active = YesNoPrompt.Current == null;
    }
}
