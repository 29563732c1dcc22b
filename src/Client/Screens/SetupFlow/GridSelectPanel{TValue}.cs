using Client.Screens.Common;
using Tech.Engine;

namespace Client.Screens.SetupFlow;

/// <summary>The base class of the setup panels in which the user chooses one of several buttons.</summary>
public abstract class GridSelectPanel<TValue>(Scope scope, SetupFlowSettings settings) : SetupFlowPanel(scope, settings)
{
    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            base.Interactable = value;
            Grid.Interactable = value;
        }
    }

    protected GridSelector<TValue> Grid { get; } = new(scope);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Grid.Instantiate();
        Grid.SetParentAndReset(Layout.Content.Transform);
    }
}
