namespace GameEngine;

/// <summary>What an input field is for: it takes only fitting characters, and a device may show fitting keys.</summary>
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
