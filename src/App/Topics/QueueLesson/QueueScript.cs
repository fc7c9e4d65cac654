using static Merovane.App.Moves;
using static Merovane.App.StepTable;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>The steps of the lesson: what is said, and what moves to prove it.</summary>
internal static class QueueScript
{
    public static Animation Write(StepTable steps, QueueBoard board)
    {
        var (printer, server) = (board.Printer, board.WebServer);
        steps.Add(NoMessage, Together(board.Toy.Hide(), board.Usage.FadeTo(1)));

        steps.Add("queue_users_share_printer", Together(board.UsageSheet.FadeTo(1), Switch(board.Usage, printer)));
        steps.Add("queue_printer_use_queue", printer.SendFiles());
        steps.Add("queue_printer_fifo", printer.Print(0));
        steps.Add("queue_print_next_job", printer.Print(1));
        steps.Add(printer.Print(2));
        steps.Add("queue_printer_idle", printer.Print(3));

        steps.Add("queue_web_server_example", Switch(printer, server));
        steps.Add("queue_clients_send_requests", server.SendRequests());
        steps.Add("queue_web_server_pool_of_workers", server.Work());
        steps.Add("queue_worker_response_back", server.Answer());

        steps.Add(NoMessage, Together(board.UsageSheet.FadeTo(0), Switch(server, board.OnArrayTitle)));
        steps.Add("queue_array_based_implementation", Together(board.OnArrayTitle.FadeTo(0), board.Ring.Show()));
        steps.Add(NoMessage, Together(board.Ring.Hide(), board.OnListTitle.FadeTo(1)));
        steps.Add("queue_list_impl_front_rear", Switch(board.OnListTitle, board.OnList));
        steps.Add("queue_list_impl_dequeue", board.OnList.Dequeue());
        steps.Add("queue_list_impl_enqueue", board.OnList.Enqueue("7"));

        steps.Add(NoMessage, Switch(board.OnList, board.SummaryTitle));
        steps.Add(NoMessage, Switch(board.SummaryTitle, board.Summary));
        return board.Toy.Show();
    }
}
