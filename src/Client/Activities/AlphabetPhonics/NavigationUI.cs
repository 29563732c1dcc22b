using System;
using Client.Layouts.Activities.AlphabetPhonics.UIs.NavigationUI;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Two buttons that lead a step back and a step on. The last step can't be skipped.</summary>
public sealed class NavigationUI(Scope scope) : Physical(scope)
{
    private NavigationUILayout _layout = null!;
    private int _length;

    /// <summary>A button was pressed: with the step that is left, and the one to come.</summary>
    public event Action<int, int>? IndexIntervened;

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.UIs.NavigationUI;

    public override bool CanvasObject => true;

    public int Index { get; private set; }

    public void SetLength(int length, int currentIndex)
    {
        _length = Math.Max(0, length);
        Index = Math.Clamp(currentIndex, 0, _length);
        _layout.PrevButtonButton.Interactable = Index > 0;
        _layout.NextButtonButton.Interactable = Index < _length - 1;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new NavigationUILayout(SceneObject);
        _layout.PrevButtonButton.Clicked += () => IndexIntervene(-1);
        _layout.NextButtonButton.Clicked += () => IndexIntervene(1);
    }

    private void IndexIntervene(int change)
    {
        var old = Index;
        SetLength(_length, old + change);
        IndexIntervened?.Invoke(old, Index);
    }
}
