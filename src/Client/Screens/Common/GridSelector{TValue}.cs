using System;
using System.Collections;
using System.Collections.Generic;
using Client.Layouts.Screens.Common.GridSelector.GridSelector;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>A grid of buttons, one of which is selected.</summary>
/// <remarks>New buttons are never marked as selected: set <see cref="SelectedValue"/> after adding them.</remarks>
public sealed class GridSelector<TValue> : Physical
{
    private readonly OutlinedButton<TValue> _buttonMaster;
    private List<OutlinedButton<TValue>> _buttons = null!;
    private GridSelectorLayout _layout = null!;
    private TValue _selectedValue = default!;

    public GridSelector(Scope scope) : base(scope) => _buttonMaster = new OutlinedButton<TValue>(scope);

    /// <summary>Raised when the user clicks a button, even if it is already selected.</summary>
    public event Action<TValue>? ValueChanged;

    public override object PrefabKey => Assets.Screens.Common_.GridSelector.GridSelector;

    public TValue SelectedValue
    {
        get => _selectedValue;
        set
        {
            _selectedValue = value;
            foreach (var button in _buttons)
                button.Selected = EqualityComparer<TValue>.Default.Equals(button.RepresentedValue, value);
        }
    }

    public bool Interactable
    {
        get => _buttons.TrueForAll(static button => button.Interactable);
        set => _buttons.ForEach(button => button.Interactable = value);
    }

    public void AddValue(string text, TValue value)
    {
        CreateButton().SetText(text, value);
    }

    /// <summary>Not used at present.</summary>
    public void AddValue(Sprite image, TValue value)
    {
        CreateButton().SetSprite(image, value);
    }

    /// <summary>Removes all buttons without changing <see cref="SelectedValue"/>.</summary>
    public void Clear()
    {
        foreach (var button in _buttons)
            button.Delete();
        _buttons.Clear();
    }

    protected override IEnumerator LoadInternal()
    {
        // The scope may already have loaded the master.
        if (_buttonMaster.State == PhysicalState.NotLoaded)
            yield return _buttonMaster.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new GridSelectorLayout(SceneObject);
        _buttons = [];
    }

    private OutlinedButton<TValue> CreateButton()
    {
        var button = _buttonMaster.Clone();
        button.SetParentAndReset(_layout.RectTransform.Transform);
        button.Selected = false;
        button.Clicked += OnButtonClicked;
        _buttons.Add(button);
        // Otherwise the button would live as long as the scope.
        return SetDependant(button);
    }

    private void OnButtonClicked(OutlinedButton<TValue> button)
    {
        SelectedValue = button.RepresentedValue;
        ValueChanged?.Invoke(button.RepresentedValue);
    }
}
