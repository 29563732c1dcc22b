namespace GameEngine;

/// <summary>The kind of text that an input field accepts, which also selects the on-screen keyboard.</summary>
public enum UiContentKind
{
    Text,

    /// <summary>Only the digits 0 to 9.</summary>
    Digits,

    /// <summary>An e-mail address, which cannot contain spaces.</summary>
    Email,

    /// <summary>A password, which is shown as dots and never copied to the clipboard.</summary>
    Password,
}
