using System.Globalization;
using Tech.General;

namespace Client.Animations;

public abstract partial class FMODEventDict
{
    /// <summary>A parameter of a sound event. It can be written as text: "Speed,FloatFixedValue,0.5".</summary>
    public sealed class Parameter
    {
        public Parameter()
        {
        }

        public Parameter(string? text) => ParseFromString(text);

        public ParameterType Type { get; set; }

        public string Name { get; set; } = "";

        /// <summary>The fixed value as a float, or the <see cref="RuntimeValue"/> that provides it.</summary>
        public object Value { get; set; } = 0f;

        /// <summary>Reads the parameter from its text form. A text of fewer than three parts changes nothing.</summary>
        /// <exception cref="System.FormatException">The fixed value is not a number.</exception>
        public void ParseFromString(string? text)
        {
            if (text?.Split(',') is not [var name, var type, var value, ..])
                return;
            Name = name;
            EnumUtil.TryParse<ParameterType>(type, out var parsed);
            Type = parsed;
            if (Type == ParameterType.FloatRuntimeValue)
            {
                EnumUtil.TryParse<RuntimeValue>(value, out var source);
                Value = source;
            }
            else if (Type == ParameterType.FloatFixedValue)
            {
                Value = float.Parse(value, NumberStyles.Float, CultureInfo.InvariantCulture);
            }
        }

        public override string ToString() =>
            $"{Name},{Type},{(Value is float number ? number.ToString("G7", CultureInfo.InvariantCulture) : Value)}";
    }
}
