using System.Linq;
using Client.Layouts.Intro.IntroCam.GenderSwapEffect;
using Tech.Engine;

namespace Client.Screens.GenderSelect;

/// <summary>The particle effect that hides the change from one avatar to the other. It plays each time it is activated.</summary>
public sealed class GenderSwapEffect(Scope scope) : Physical(scope)
{
    private GenderSwapEffectLayout _layout = null!;

    public override object PrefabKey => Assets.Intro.IntroCam.GenderSwapEffect;

    public bool IsPlaying => _layout.ParticleSystems.Any(static particles => particles.IsPlaying);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new GenderSwapEffectLayout(SceneObject);
    }
}
