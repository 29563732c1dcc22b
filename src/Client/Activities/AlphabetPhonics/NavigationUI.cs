using System;
using Client.Layouts.Activities.AlphabetPhonics.UIs.NavigationUI;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Two buttons that go to the previous and to the next step. The last step can't be skipped.</summary>
public sealed class NavigationUI(Scope scope) : Physical(scope)
{
    private NavigationUILayout? _layout;
    private int _length;
    private bool _hasIntervened;

    /// <summary>Raised when a button is pressed, with the index of the step that ends and of the step that begins.</summary>
    public event Action<int, int>? IndexIntervened;

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.UIs.NavigationUI;

    public override bool CanvasObject => true;

    public int Index { get; private set; }

    public void SetLength(int length, int currentIndex)
    {
        _length = Math.Max(0, length);
        Index = Math.Clamp(currentIndex, 0, _length);
        RefreshButtons();
    }

    /// <summary>Goes on to the next step, unless a button has already chosen one.</summary>
    public void EndStep()
    {
        if (!_hasIntervened)
            Index++;
        _hasIntervened = false;
        RefreshButtons();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new NavigationUILayout(SceneObject);
        _layout.PrevButtonButton.Clicked += () => IndexIntervene(-1);
        _layout.NextButtonButton.Clicked += () => IndexIntervene(1);
        RefreshButtons();
    }

    private void IndexIntervene(int change)
    {
        var previousIndex = Index;
        Index += change;
        _hasIntervened = true;
        IndexIntervened?.Invoke(previousIndex, Index);
        RefreshButtons();
    }

    private void RefreshButtons()
    {
        if (_layout == null)
            return;
        _layout.PrevButtonButton.Interactable = Index > 0 && Index < _length;
        _layout.NextButtonButton.Interactable = Index < _length - 1;
    }
}
