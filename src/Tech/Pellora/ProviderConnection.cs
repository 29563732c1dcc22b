using System;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

namespace Tech.Pellora;

/// <summary>Remembers whether the identity provider has answered: to the sign-in library, silence and refusal are the same error.</summary>
internal sealed class ProviderConnection(HttpMessageHandler inner) : DelegatingHandler(inner)
{
    /// <summary>What kept the provider from answering the last request, or null if it did.</summary>
    public string? Silence { get; private set; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        try
        {
            var response = await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
            Silence = IsAnswer(response) ? null : $"{(int)response.StatusCode} {response.Content.Headers.ContentType}";
            return response;
        }
        catch (Exception exception)
        {
            Silence = exception.GetBaseException().Message;
            throw;
        }
    }

    // The provider speaks JSON, also when it refuses. A page comes from something in between, such as the filter of a school.
    private static bool IsAnswer(HttpResponseMessage response) =>
        response.StatusCode is < HttpStatusCode.InternalServerError and not HttpStatusCode.TooManyRequests
        && response.Content.Headers.ContentType?.MediaType?.EndsWith("json", StringComparison.OrdinalIgnoreCase) == true;
}
