using System.Collections.Generic;
using Client.Activities.Common;
using Client.Layouts.Activities.NurseryRhyme.UIs.RhymeSelectionUI;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>Lists the rhymes, with the one that was sung last switched on.</summary>
public sealed class RhymeSelectionUI(Scope scope, List<string> options) : SingleSelectionUI<string>(scope)
{
    private static string _remembered = "";

    private readonly RhymeItem _item = new(scope);

    public override object PrefabKey => Assets.Activities.NurseryRhyme_.UIs.RhymeSelectionUI;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new RhymeSelectionUILayout(SceneObject);
        Selected += static name => _remembered = name;
        Offer(options, _remembered, layout.ContentToggleGroup, layout.Button, MakeToggle);
    }

    private UiToggle MakeToggle(string rhymeName, Color color)
    {
        var item = (RhymeItem)_item.CloneInstantiate();
        item.RhymeName = rhymeName;
        item.Color = color;
        return item.Toggle;
    }
}
