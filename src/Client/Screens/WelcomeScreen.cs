using Tech.Engine;

namespace Client.Screens;

/// <summary>Where parent and child choose what to do. There is one choice so far: into the world.</summary>
public sealed class WelcomeScreen(Scope scope) : Physical(scope)
{
    public override object? PrefabKey => null;

    public PremiumWorldFlow NextPremiumFlow { get; private set; }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NextPremiumFlow = PremiumWorldFlow.World;
    }
}
