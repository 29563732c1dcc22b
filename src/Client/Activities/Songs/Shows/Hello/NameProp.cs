using Client.Assets.Activities.Songs_.Hello.Physicals;
using Client.Layouts.Activities.Songs.Hello.Physicals.NameProps.Name;
using Tech.Engine;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>The sign that shows the name of the main kid in the Hello show.</summary>
public sealed class NameProp(Scope scope) : Physical(scope)
{
    private NameLayout _layout = null!;

    public override object PrefabKey => NameProps.Name;

    public void SetName(string name) => _layout.Typeset.Text = name;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new NameLayout(SceneObject);
    }
}
