using Tech.Engine;

namespace Client.Areas.Transitions;

/// <summary>Keeps the child from touching anything while a transition runs.</summary>
public sealed class TransitionScreen : Screen
{
    public override bool ShouldShowLoadingIcon => false;

    protected override void CreatePhysicals()
    {
    }
}
