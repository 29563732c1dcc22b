/*
 * Offers rhyme names as toggles built from clones of one template item. The choice is kept in a
 * static field, so it outlasts this object and is shared between instances.
 */
using System.Collections.Generic;
using Client.Activities.Common;
using Client.Layouts.Activities.NurseryRhyme.UIs.RhymeSelectionUI;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>Lets the user choose a nursery rhyme. The last choice is preselected.</summary>
public sealed class RhymeSelectionUI(Scope scope, List<string> options) : SingleSelectionUI<string>(scope)
{
    private static string _lastChoice = "";

    private readonly RhymeItem _item = new(scope);

    public override object PrefabKey => Assets.Activities.NurseryRhyme_.UIs.RhymeSelectionUI;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new RhymeSelectionUILayout(SceneObject);
        // Subscribed before Offer, so that a selection raised while Offer runs is remembered too.
        Selected += static name => _lastChoice = name;
        Offer(options, _lastChoice, layout.ContentToggleGroup, layout.Button, MakeToggle);
    }

    private UiToggle MakeToggle(string rhymeName, Color color)
    {
        // Name and colour go to the clone, which leaves the template blank.
        var item = _item.Clone();
        item.RhymeName = rhymeName;
        item.Color = color;
        return item.Toggle;
    }
}
