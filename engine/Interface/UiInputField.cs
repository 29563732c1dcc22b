using System;

namespace GameEngine;

/// <summary>A line of text that the user types.</summary>
public sealed class UiInputField : UiControl, ISelect
{
    /// <summary>Raised with the new text, also for text set in code, never for equal text.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised when Return ends typing.</summary>
    public event Action<string>? Submitted;

    public event Action? GainedFocus;

    public event Action? LostFocus;

    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value)
                return;
            field = value;
            UiCalls.Raise(Changed, value, this);
        }
    } = "";

    /// <summary>Whether the keys go into this field.</summary>
    public bool Focused { get; private set; }

    /// <summary>Gets the text, the place and the character to come; gives the character to put there, or '\0' to refuse it.</summary>
    public Func<string, int, char, char>? Validator { get; set; }

    /// <summary>The most characters that fit; 0: no limit.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Seen while the text is empty.</summary>
    public UiGraphic? Placeholder { get; set; }

    /// <summary>Begins typing.</summary>
    public void Activate()
    {
        if (Focused || !IsLive || !Interactable)
            return;
        Focused = true;
        UiCalls.Raise(GainedFocus, this);
    }

    /// <summary>Ends typing; the object stays selected.</summary>
    public void Deactivate()
    {
        if (!Focused)
            return;
        Focused = false;
        UiCalls.Raise(LostFocus, this);
    }

    public void OnSelect(UiEvent selection) => Activate();

    public void OnDeselect(UiEvent selection) => Deactivate();

    internal void Submit()
    {
        Deactivate();
        UiCalls.Raise(Submitted, Text, this);
    }
}
