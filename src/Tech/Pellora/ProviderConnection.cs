using System;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

namespace Tech.Pellora;

/// <summary>Records whether the identity provider answered, because the sign-in library does not distinguish a refusal from a missing answer.</summary>
internal sealed class ProviderConnection(HttpMessageHandler inner) : DelegatingHandler(inner)
{
    /// <summary>The reason why the last request got no answer, or null if it got one.</summary>
    public string? FailureReason { get; private set; }

    internal static bool IsJson(HttpResponseMessage response) =>
        response.Content.Headers.ContentType?.MediaType?.EndsWith("json", StringComparison.OrdinalIgnoreCase) == true;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        try
        {
            var response = await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
            // Read the whole answer here, because a connection that breaks off within it counts as a missing answer too.
            await response.Content.LoadIntoBufferAsync(SecuredHttpClient.MaxResponseBytes, cancellationToken).ConfigureAwait(false);
            FailureReason = IsAnswer(response) ? null : $"{(int)response.StatusCode} {response.Content.Headers.ContentType}";
            return response;
        }
        catch (Exception exception)
        {
            FailureReason = exception.GetBaseException().Message;
            throw;
        }
    }

    // Server errors and request limits are temporary, so they must not count as a refusal, after which the user would have to sign in again.
    // The provider always answers in JSON. An HTML page comes from an intermediary, such as a school's web filter.
    private static bool IsAnswer(HttpResponseMessage response) =>
        response.StatusCode is < HttpStatusCode.InternalServerError and not HttpStatusCode.TooManyRequests
        && IsJson(response);
}
