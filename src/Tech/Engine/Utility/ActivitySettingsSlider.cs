using System;

namespace Tech.Engine;

/// <summary>Shows a tuning value as a slider in the editor tools. Not used at present.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ActivitySettingsSlider(float min, float max) : Attribute
{
    public float Min { get; } = min;

    public float Max { get; } = max;
}
