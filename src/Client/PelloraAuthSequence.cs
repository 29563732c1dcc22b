using System.Collections;
using Assets.Code.Client.Authentication;
using Client.Account;
using GameEngine;
using Tech.Pellora;
using Tech.Pellora.Browser;

namespace Client;

/// <summary>Prepares the accounts for an edition, before anybody signs in or goes on without.</summary>
public sealed class PelloraAuthSequence
{
    private const string ReceiverName = "ClientAuthenticationBehaviour";

    private bool _initialised;

    public PelloraAuthSequence() => CreateClientEngineComponent();

    /// <summary>Makes the object to which the device hands the answer of a sign-in browser, once in the life of the program.</summary>
    public void CreateClientEngineComponent()
    {
        if (SceneObject.FindActive(ReceiverName) != null)
            return;
        var receiver = new SceneObject(ReceiverName);
        Scenes.Keep(receiver);
        receiver.Add<ClientAuthenticationBehaviour>().OnReply += static message =>
            (Pellora.BaseService?.HttpClient.Browser as MobileBrowser)?.OnAuthReply(message);
    }

    /// <summary>Only success counts as done: after a failure the next attempt tries again.</summary>
    public IEnumerator Initialise(BuildProduct product)
    {
        if (_initialised)
            yield break;
        var task = Pellora.Initialise(GetPelloraEndpoint(product));
        yield return task.AsTransient();
        _initialised = task.IsCompletedSuccessfully;
    }

    public static Endpoint GetPelloraEndpoint(BuildProduct product) =>
        product == BuildProduct.WrenfoldWorld ? Endpoint.VelmontWorld : Endpoint.VelmontClassroom;
}
