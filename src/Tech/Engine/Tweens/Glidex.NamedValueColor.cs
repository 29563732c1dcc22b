public sealed partial class Glidex
{
    /// <summary>The colours of a material that tweens can write.</summary>
    public enum NamedValueColor
    {
        _Color = 0,
        _SpecColor = 1,
        _Emission = 2,
        _ReflectColor = 3,
        _ColorTint = 4,
    }
}
