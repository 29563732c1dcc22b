using Tech.General;

namespace Tests.General.Samples;

/// <summary>An enumeration that shares a member name with <see cref="Pets"/>.</summary>
public enum Foods
{
    [Description("")]
    Bread,
    Fish,
}
