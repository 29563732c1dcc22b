/*
 * Shows a template whose title can be rewritten while it is on screen. The title is reached
 * through a layout that is built in PostInstantiate, so TitleText works only after Instantiate.
 */
using Client.Layouts.Activities.SortIt.Physicals.Effects.ActivityEnd;
using Tech.Engine;
using Templates = Client.Assets.Activities.SortIt.Physicals.Effects;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The banner with the final praise.</summary>
public sealed class EndEffect(Scope scope) : Physical2D(scope)
{
    private ActivityEndLayout _layout = null!;

    public string TitleText
    {
        get => _layout.TitleText.Text;
        set => _layout.TitleText.Text = value;
    }

    public override object PrefabKey => Templates.ActivityEnd;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivityEndLayout(SceneObject);
    }
}
