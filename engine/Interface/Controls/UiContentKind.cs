namespace GameEngine;

/// <summary>The purpose of an input field, which restricts its characters and selects an on-screen keyboard.</summary>
public enum UiContentKind
{
    Text,

    /// <summary>The digits 0 to 9.</summary>
    Digits,

    /// <summary>An e-mail address: no blanks.</summary>
    Email,

    /// <summary>Shown as dots, and never copied to the clipboard.</summary>
    Password,
}
