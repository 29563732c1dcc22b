using Client.Logging;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class ServerInfoDisplayTests : EndToEndTestBase
{
    [Fact]
    public void ServerInfoDisplayShowsThatThereIsNoServer()
    {
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        _ = new ServerInfoDisplay();
        Until(static () => Shows("Server: none"));
        Shot("server-info");
    }
}
