/*
 * Checks EmailOfferPanel.ValidateEmail on one good address and on several that each break one
 * rule.
 */
using Client.Screens.SetupFlow;
using Tests.Support;
using Xunit;

namespace Tests.Setup;

public sealed class EmailAddressTests : FlowTestBase
{
    /// <summary>
    /// Two characters before the @ are enough and one is not; a last part of one letter is refused.
    /// </summary>
    [Theory]
    [InlineData("an@example.org", true)]
    [InlineData("a@example.org", false)]
    [InlineData("ann@example", false)]
    [InlineData("ann@example.o", false)]
    [InlineData("ann@example.org@home", false)]
    [InlineData("ann lee@example.org", false)]
    [InlineData("ann\tlee@example.org", false)]
    [InlineData(" ", false)]
    public void EmailOfferPanelValidatesAddresses(string address, bool isValid) => Assert.Equal(isValid, EmailOfferPanel.ValidateEmail(address));
}
