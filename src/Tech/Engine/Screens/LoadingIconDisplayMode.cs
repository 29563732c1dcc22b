namespace Tech.Engine;

public enum LoadingIconDisplayMode
{
    ForceOn,
    ForceOff,

    /// <summary>Shown while anything loads.</summary>
    Default,
}
