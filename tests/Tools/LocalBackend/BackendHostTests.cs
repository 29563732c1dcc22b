/*
 * Starts a real backend, sends it GET requests and checks the status codes that come back, as well
 * as the status that the backend records for a request that failed inside it. xUnit creates a new
 * instance for each test, so damaged account data and injected faults end with the backend that
 * holds them.
 */
using System;
using System.Net;
using System.Net.Http;
using System.Threading.Tasks;
using Backend;
using Xunit;

namespace Tests.LocalBackend;

/// <summary>Tests of how the local backend answers requests that fail, because of an error of its own or an injected fault.</summary>
public sealed class BackendHostTests : IDisposable
{
    private readonly BackendHost _backend = BackendHost.Start();
    private readonly HttpClient _client = new();

    public void Dispose()
    {
        _client.Dispose();
        _backend.Dispose();
    }

    [Fact]
    public async Task BackendAnswersAndRecordsAnErrorOfItsOwn()
    {
        var child = _backend.Accounts["new"];
        // The report expects a list of flags here, so a plain string makes it fail while it builds
        // the page.
        child.Data["world"]!["InGameFlags"] = "not a list";
        Assert.Equal(HttpStatusCode.InternalServerError, await StatusOf($"reports/student/{child.Id}"));
        Assert.Equal(500, _backend.Requests[^1].Status);
    }

    [Fact]
    public async Task BackendInjectsFaultsForANumberOfRequestsBeforeTheLatestEndlessOne()
    {
        _backend.Faults.Add("GET place", "504");
        _backend.Faults.Add("GET place", "503");
        // The latest fault answers first. This one is used up by one request, and then the endless
        // 503 hides the older 504.
        _backend.Faults.Add("GET place", "400", times: 1);
        Assert.Equal(HttpStatusCode.BadRequest, await StatusOf("place"));
        Assert.Equal(HttpStatusCode.ServiceUnavailable, await StatusOf("place"));
        // Mending must remove both endless faults: if only the 503 went, the 504 would answer
        // next.
        _backend.Faults.Mend();
        Assert.Equal(HttpStatusCode.OK, await StatusOf("place"));
    }

    private async Task<HttpStatusCode> StatusOf(string path)
    {
        using var response = await _client.GetAsync($"{_backend.Address}/{path}");
        return response.StatusCode;
    }
}
