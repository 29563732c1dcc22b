namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>Leaves the resolution as it is, since all devices in use can draw at their full one.</summary>
public sealed class IOSResolutionSetter : IResolutionSetter
{
    public enum ResolutionScaling
    {
        Normal,
        Low,
        UltraLow,
    }

    /// <summary>Gives -1 for both: no size is asked for.</summary>
    public static void GetWidthAndHeight(out int width, out int height) => width = height = -1;

    public static ResolutionScaling GetResolutionScaling() => ResolutionScaling.Normal;

    public void SetResolution()
    {
    }
}
