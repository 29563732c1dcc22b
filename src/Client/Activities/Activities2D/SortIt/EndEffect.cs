using System.Collections;
using System.Collections.Generic;
using Client.Layouts.Activities.SortIt.Physicals.Effects.ActivityEnd;
using Tech.Engine;
using Templates = Client.Assets.Activities.SortIt.Physicals.Effects;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The banner on which the praise is written.</summary>
public sealed class EndEffect(Scope scope) : Physical2D(scope)
{
    public override object PrefabKey => Templates.ActivityEnd;

    public IEnumerator Write(IEnumerable<string> pieces)
    {
        Instantiate();
        this.BringToFront();
        var title = new ActivityEndLayout(SceneObject).TitleText;
        foreach (var piece in pieces)
        {
            title.Text += piece;
            yield return 0.1f;
        }
    }
}
