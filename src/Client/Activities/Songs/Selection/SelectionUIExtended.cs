using System;
using System.Collections;
using Tech.Engine;

namespace Client.Activities.Songs.Selection;

/// <summary>A picture board that runs its selection by itself as soon as it is instantiated.</summary>
public sealed class SelectionUIExtended(Scope scope) : SelectionUI(scope)
{
    public event Action? OnSelected;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewCoroutine(RunSelection);
    }

    private IEnumerator RunSelection()
    {
        yield return WaitForSelection(doDelayAfterSelection: true);
        OnSelected?.Invoke();
    }
}
