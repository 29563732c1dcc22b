namespace Tech.Engine;

/// <summary>The conditions under which the loading indicator is visible.</summary>
public enum LoadingIconDisplayMode
{
    ForceOn,
    ForceOff,

    /// <summary>Shown while anything loads.</summary>
    Default,
}
