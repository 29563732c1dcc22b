/*
 * Checks how FMODEventDict.Parameter reads its "name,type,value" text and writes it back in one
 * settled form.
 */
using System;
using Client.Animations;
using Xunit;

namespace Tests.SoundEvents;

public sealed class FMODEventDictParameterTests
{
    /// <summary>
    /// A fourth part is dropped, and letter case is ignored in the type and the runtime value but
    /// kept in the name. An unknown runtime value becomes ActivityVariantDefined, and fewer than
    /// three parts give an empty name and 0.
    /// </summary>
    [Theory]
    [InlineData("KidVOVariations,FloatFixedValue,10", "KidVOVariations,FloatFixedValue,10")]
    [InlineData("Speed,FloatFixedValue,0.1234567,more", "Speed,FloatFixedValue,0.1234567")]
    [InlineData("Speed,FloatRuntimeValue,AnimatorWalkSpeed", "Speed,FloatRuntimeValue,AnimatorWalkSpeed")]
    [InlineData("speed,floatruntimevalue,animatorwalkspeed", "speed,FloatRuntimeValue,AnimatorWalkSpeed")]
    [InlineData("Speed,FloatRuntimeValue,Wind", "Speed,FloatRuntimeValue,ActivityVariantDefined")]
    [InlineData("Speed,Fixed, -1.5e1 ", "Speed,FloatFixedValue,-15")]
    [InlineData("Speed,1", ",FloatFixedValue,0")]
    [InlineData("", ",FloatFixedValue,0")]
    public void FMODEventDictParameterIsReadAndWrittenAsText(string text, string expected)
    {
        var parameter = new FMODEventDict.Parameter(text);
        Assert.Equal(expected, parameter.ToString());
        // Reading the written form again must give the same values, so nothing is lost in a round
        // trip.
        Assert.Equal(Values(parameter), Values(new FMODEventDict.Parameter(expected)));
    }

    [Fact]
    public void FMODEventDictParameterTakesNameAndTypeFromATextWithAnInvalidValue()
    {
        var parameter = new FMODEventDict.Parameter("Wind,FloatRuntimeValue,AnimatorWalkSpeed");
        // Name and type are set before the value is parsed, so both are already the new ones when
        // "abc" throws.
        Assert.Throws<FormatException>(() => parameter.ParseFromString("Speed,FloatFixedValue,abc"));
        Assert.Equal("Speed", parameter.Name);
        Assert.Equal(FMODEventDict.ParameterType.FloatFixedValue, parameter.Type);
    }

    private static (string, FMODEventDict.ParameterType, object) Values(FMODEventDict.Parameter parameter) =>
        (parameter.Name, parameter.Type, parameter.Value);
}
