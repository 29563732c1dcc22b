namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>Keeps the native resolution, which all supported iOS devices can render at.</summary>
public sealed class IOSResolutionSetter : IResolutionSetter
{
    public enum ResolutionScaling
    {
        Normal,
        Low,
        UltraLow,
    }

    /// <summary>Returns -1 for both, meaning no particular size. Not used at present.</summary>
    public static void GetWidthAndHeight(out int width, out int height)
    {
        width = -1;
        height = -1;
    }

    /// <summary>Not used at present.</summary>
    public static ResolutionScaling GetResolutionScaling() => ResolutionScaling.Normal;

    public void SetResolution()
    {
    }
}
