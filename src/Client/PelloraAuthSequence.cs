using System.Collections;
using Assets.Code.Client.Authentication;
using Client.Account;
using GameEngine;
using Tech.Pellora;
using Tech.Pellora.Browser;

namespace Client;

/// <summary>Initialises the account system for an edition, before the user signs in or continues offline.</summary>
public sealed class PelloraAuthSequence
{
    private const string ReceiverName = "ClientAuthenticationBehaviour";

    private bool _initialised;

    public PelloraAuthSequence() => CreateClientEngineComponent();

    public static Endpoint GetPelloraEndpoint(BuildProduct product) =>
        product == BuildProduct.WrenfoldWorld ? Endpoint.VelmontWorld : Endpoint.VelmontClassroom;

    /// <summary>Creates the scene object that receives the reply of a mobile sign-in browser, unless it exists already.</summary>
    public void CreateClientEngineComponent()
    {
        if (SceneObject.FindActive(ReceiverName) != null)
            return;
        var receiver = new SceneObject(ReceiverName);
        Scenes.Keep(receiver);
        receiver.Add<ClientAuthenticationBehaviour>().OnReply += static message =>
            (Pellora.BaseService?.HttpClient.Browser as MobileBrowser)?.OnAuthReply(message);
    }

    /// <summary>Initialises the account system once. After a failure, the next call tries again.</summary>
    public IEnumerator Initialise(BuildProduct product)
    {
        if (_initialised)
            yield break;
        var task = Pellora.Initialise(GetPelloraEndpoint(product));
        yield return task.AsTransient();
        _initialised = task.IsCompletedSuccessfully;
    }
}
