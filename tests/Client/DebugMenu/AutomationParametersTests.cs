/*
 * Checks that automation settings are read from a text by line position and written back with
 * names but without the password.
 */
using Client.UIs.DebugMenu;
using Tests.Support;
using Xunit;

namespace Tests.DebugMenu;

public sealed class AutomationParametersTests : FlowTestBase
{
    [Theory]
    [InlineData("Enabled: True\n\n\n\n True \n\n3\n0.75\nignored", true, true, 3, 0.75f)]
    [InlineData("True\r\n\r\n\r\n\r\nTrue\r\n\r\n-2\r\n1\r\n", true, true, -2, 1)]
    [InlineData("true\n\n\n\nTRUE\n\nfast\nclever", false, false, 0, 0)]
    [InlineData("True\n\n\n\nTrue\nFalse\n", true, true, 1, 0.5f)]
    [InlineData("", false, false, 1, 0.5f)]
    public void AutomationParametersAreReadByLinePosition(string text, bool enabled, bool automateGameWorld, int gameSpeed, float intelligence)
    {
        var parameters = AutomationParameters.Parse(text);
        Assert.Equal(enabled, parameters.Enabled);
        Assert.Equal(automateGameWorld, parameters.AutomateGameWorld);
        Assert.Equal(gameSpeed, parameters.GameSpeed);
        Assert.Equal(intelligence, parameters.Intelligence);
    }

    [Fact]
    public void AutomationParametersTextOmitsThePassword() => Assert.Equal(
        "Enabled = False\nAutoLogin = True\nUsername = ada\nAutoStartGameWorldAutomation = False\nSkipIntroSequence = True\nGameSpeed = 2\n"
        + "Intelligence = 0.25\n",
        AutomationParameters.Parse("\nTrue\nada\nsecret\n\nTrue\n2\n0.25").ToString());
}
