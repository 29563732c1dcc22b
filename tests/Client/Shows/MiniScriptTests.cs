/*
 * Checks the script language that song documents use to test and change their variables. Each case
 * hands a text to MiniScript.Create, runs the result against a small dictionary of variables, and
 * compares the returned bool, a changed variable or an error message. Syntax errors come back as a
 * null script with a message, while a statement that does not fit its variable throws an
 * InvalidOperationException.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using Client.Activities.Songs.Shows.Scripts;
using Tests.Support;
using Xunit;

namespace Tests.Shows;

/// <summary>Tests of the script language of song documents.</summary>
public sealed class MiniScriptTests : FlowTestBase
{
    /// <summary>
    /// The type of the stored value matters as much as the value: "b == 1" is refused because b
    /// holds a bool, and "x == true" because x holds a float. xUnit builds a new instance for each
    /// case, so changes made by one script never reach the next.
    /// </summary>
    private readonly Dictionary<string, object?> _variables = new()
    {
        ["x"] = 1f,
        ["y"] = 2f,
        ["b"] = true,
        ["s"] = "cat",
        ["t"] = "dog",
    };

    /// <summary>
    /// Conditions are tested from left to right. A false one after "and" ends the test, and so does a true one after "or". The first condition is
    /// treated as if it came after the same word as the second.
    /// </summary>
    [Theory]
    [InlineData("", true, "x", "1")]
    [InlineData("x += 2.5", true, "x", "3.5")]
    [InlineData("x -= y;\ny = 7", true, "x", "-1")]
    [InlineData("x = 1,000", true, "x", "1000")]
    [InlineData("x == 3 y = 9", false, "y", "2")]
    [InlineData("x < 2 x <= 1 y > 1 y >= 2 x notEquals 5 y = 9", true, "y", "9")]
    [InlineData("b = false x = 5", false, "b", "False")]
    [InlineData("b equals TRUE x = 5", true, "x", "5")]
    [InlineData("s = ${t}", true, "s", "dog")]
    [InlineData("s += t s += \"s\"", true, "s", "catdogs")]
    [InlineData("s != \"\" x = 5", true, "x", "5")]
    [InlineData("s = 1 s = t", true, "s", null)]
    [InlineData("x = 5 } x = 6", true, "x", "5")]
    [InlineData("if x == 1 && y == 2 { return; } x = 5", false, "x", "1")]
    [InlineData("if x == 1 && y == 3 { return; } x = 5", true, "x", "5")]
    [InlineData("if x == 0 or y == 2 { return(); }", false, "x", "1")]
    [InlineData("if x == 1 and y == 3 or b == true { x = 5 }", true, "x", "1")]
    [InlineData("if x == 0 or y == 3 and b == true { x = 5 }", true, "x", "5")]
    [InlineData("if x == 1 || y = 9 { x = 5 }", true, "y", "2")]
    [InlineData("if x == 1 { if y == 2 { x = 5 } x += 1 } x += 1", true, "x", "7")]
    [InlineData("if { x = 5 }", true, "x", "1")]
    public void MiniScriptComparesAndChangesVariables(string script, bool result, string variable, string? value)
    {
        // Run changes the dictionary in place, so it has to come before the variable is read. For
        // "x == 1 and y == 3 or b == true", the false second condition ends the test before b is
        // looked at, so x stays 1, whereas C# precedence would have made it 5.
        Assert.Equal(result, MiniScript.Create(script, out _)!.Run(_variables));
        // The invariant culture keeps 3.5 from turning into "3,5" on some machines. A null
        // variable passes through as null, which the case "s = 1 s = t" expects.
        Assert.Equal(value, (_variables[variable] as IConvertible)?.ToString(CultureInfo.InvariantCulture));
    }

    [Theory]
    [InlineData("x =", "Incompleted script")]
    [InlineData("if x == 1 {", "Incompleted script")]
    [InlineData("x\t= 1 2", "No operation is given!")]
    [InlineData("if x == 1 { x * 2 }", "No operation is given!")]
    public void MiniScriptReportsSyntaxErrors(string script, string message)
    {
        Assert.Null(MiniScript.Create(script, out var error));
        Assert.Equal(message, error);
    }

    /// <summary>
    /// The lambda covers both creating and running. Assert.Throws accepts only the exact exception
    /// type, so a script that failed to parse and came back null would not pass here.
    /// </summary>
    [Theory]
    [InlineData("q = 1", "q is undefined!")]
    [InlineData("b == 1", "1 is not a bool type!")]
    [InlineData("x == true", "True is not a float type!")]
    [InlineData("s = x", "Variable x is undefined, or it is not a string type!")]
    [InlineData("b = q", "Variable q is undefined, or it is not a bool type!")]
    [InlineData("x = s", "Variable s is undefined, or it is not a float type!")]
    [InlineData("s > t", "Invalid operator for s")]
    [InlineData("if q == 1 { x = 5 }", "q is undefined!")]
    public void MiniScriptThrowsForStatementsThatDoNotFitTheirVariables(string script, string message) =>
        Assert.Equal(message, Assert.Throws<InvalidOperationException>(() => MiniScript.Create(script, out _)!.Run(_variables)).Message);

    /// <summary>A statement whose first word contains a semicolon is read as a call, and the only function is "return".</summary>
    [Fact]
    public void MiniScriptDoesNotSupportFunctionCalls() => Assert.Throws<NotImplementedException>(() => MiniScript.Create("x=1;", out _)!.Run(_variables));
}
