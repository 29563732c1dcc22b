/*
 * Posts a report as JSON to the webhook from the deployment settings. Without a webhook, callers
 * get an already deleted Transient; otherwise a coroutine builds the message, starts the transfer
 * and checks it once per step until it is done.
 */
using System;
using System.Collections;
using System.Linq;
using System.Text;
using GameEngine;
using Newtonsoft.Json;
using Tech.Flow;
using Tech.General;
using Tools.CommonUniversal;

namespace Client.Logging.Loggers;

/// <summary>Sends messages to the developers' chat, if the deployment has one.</summary>
public static class SlackLogger
{
    private const int MaxAppendedLogMessages = 200;
    private const float TimeOutSeconds = 60;

    private static Uri? WebhookUrl => DeploymentSettings.Current.ChatWebhook;

    /// <param name="appendPreviousLogMessages">Whether to append the latest log messages, newest first.</param>
    public static Transient SendSlackMessage(string text, string title, bool appendPreviousLogMessages) =>
        WebhookUrl is { } address
            ? new Coroutine(() => Send(address, text, title, appendPreviousLogMessages))
            : Transient.DeletedTransient();

    private static IEnumerator Send(Uri address, string text, string title, bool appendPreviousLogMessages)
    {
        // Reversing before taking keeps the newest messages: of 250, the oldest 50 are left out.
        var log = appendPreviousLogMessages
            ? string.Concat(Log.Messages.Reverse().Take(MaxAppendedLogMessages).Select(static message => "\n" + message))
            : "";
        var message = new SlackMessage
        {
            channel = "#bugs",
            text = "*Bug Report*",
            attachments = [new() { text = text, title = title }, new() { text = log, title = "Log Messages" }],
        };
        using var transfer = WebTransfer.Post(
            address.AbsoluteUri, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(message)), "application/json");
        // The loop below has no limit of its own, so it relies on this to end the wait for a
        // silent server.
        transfer.TimeOut = TimeOutSeconds;
        transfer.Send();
        while (!transfer.IsDone)
            yield return null;
        // Logged as a warning because BugReporter ignores warnings; an error here could set off
        // another report.
        if (transfer.Error != "")
            EngineLog.Warning($"A bug report did not reach the chat: {transfer.Error}");
    }
}
